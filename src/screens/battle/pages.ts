export { Compete } from './Compete';
export { GameSettlement } from './GameSettlement';
export { Matching } from './Matching';
