import { newUser } from './accounts';
import { hashPassword } from './passwords';
import { clearState } from './state';

export function fillState() {
  clearState();
  newUser({
    name: '小明',
    phone: '13800000001',
    password: hashPassword('123456'),
    verifiedAt: Date.now(),
    exp: 260,
    gold: 6000,
  });
}
