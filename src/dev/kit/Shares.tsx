import { useRef } from 'react';
import { MvButton } from '#/components/base/MvButton';
import {
  type ShareOption,
  ShareSheet,
  type SheetHandle,
} from '#/components/operateFeedback/ShareSheet/ShareSheet';
import { Case } from './Case';

const row: ShareOption[] = [
  { name: '微信', icon: 'wechat' },
  { name: '朋友圈', icon: 'wechatMoments' },
  { name: 'QQ', icon: 'qq' },
  { name: '微博', icon: 'weibo' },
];
const more: ShareOption[] = [
  { name: '复制链接', icon: 'link' },
  { name: '长图分享', icon: 'poster' },
  { name: '出题', icon: { uri: cdnUri('ic_contribute.png') } },
];
const tell = ({ name }: ShareOption) => Toast.show({ content: name });

export const Shares = () => {
  const one = useRef<SheetHandle>(null);
  const two = useRef<SheetHandle>(null);
  return (
    <Case name="ShareSheet: one row, two rows with a title">
      <MvButton text="一行" onPress={() => one.current?.showModal()} />
      <MvButton text="两行" onPress={() => two.current?.showModal()} />
      <ShareSheet ref={one} options={row} select={tell} />
      <ShareSheet ref={two} options={[row, more]} select={tell} title="分享给朋友" />
    </Case>
  );
};
