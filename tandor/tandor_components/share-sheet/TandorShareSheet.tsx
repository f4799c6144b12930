/*
 * Wraps the shared picture sheet with a set of local icons and a default title size, which the
 * caller's own title style can override.
 */
import { PictureSheet, type ShareSheetProps } from '#/components/operateFeedback/ShareSheet/ShareSheet';

/**
 * These keys are also the type argument of the props.
 */
const pictures = {
  wechat: require('./ic_wechat.png'),
  wechatMoments: require('./ic_wechat_moment.png'),
  weibo: require('./ic_weibo.png'),
  qq: require('./ic_qq.png'),
  link: require('./ic_share_link.png'),
  poster: require('./ic_picture.png'),
  report: require('./ic_report.png'),
};

/** The library's share sheet: the same sheet with its own pictures. */
export const TandorShareSheet = ({ titleStyle, ...props }: ShareSheetProps<keyof typeof pictures>) => (
  <PictureSheet {...props} pictures={pictures} titleStyle={[{ fontSize: 17 }, titleStyle]} />
);
