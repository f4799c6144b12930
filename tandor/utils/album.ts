import { tandorConfig } from '../records/tandorConfig';

const refusal = `${tandorConfig.DisplayName}需要读取、写入或者删除存储空间和权限，已保证你能正常保存图片`;

/** Tells that nothing can be saved without the right to the photo album, and gives the text. */
export function tellRefused(): string {
  Toast.show({ content: refusal, duration: 2500 });
  return refusal;
}
