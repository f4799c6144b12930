/** Plain signs in one colour, most of them beside a text. */
import { blue, green, grey, midGrey, orange, red, yellow } from '../kit/colours';
import { icon } from '../kit/objects';
import { ask, mark, quizPencil, sign, star } from '../kit/parts';
import { box, disc, type Picture, path, picture } from '../kit/svg';

/**
 * Serves everything switched off: unlit stars, an unmet requirement and the disabled buttons. A
 * change here reaches all of them.
 */
const unlit = '#C9CED8';

/** A star of a rating; lit and unlit share their outline. */
const ratingStar = (lit: boolean): Picture =>
  picture(
    24,
    24,
    star(12, 13, 12.4, lit ? ['#FFD84D', '#FFB31A'] : unlit),
    star(12, 13, 8, { fill: '#FFFFFF', opacity: lit ? 0.22 : 0.12 }),
  );

/**
 * The inner drawing has to fill the same size: callers pass a disc of half that radius and a mark
 * made for that size. The mark must follow the disc in the text, or the disc would cover it.
 */
const ringed = (size: number, inner: string): Picture => picture(size, size, inner);
/**
 * Corners and pen are shares of the size, so the tick looks alike on every disc. At 20 it runs
 * from 5.4, 10.2 down to 8.6, 13.4 and up to 14.6, 6.8 with a pen of 2.2; at 10 all of that is
 * halved. It returns bare markup without a ground, and white is the default because it is meant
 * for a coloured disc.
 */
const tick = (size: number, colour = '#FFFFFF'): string =>
  path(`M${size * 0.27} ${size * 0.51}L${size * 0.43} ${size * 0.67}L${size * 0.73} ${size * 0.34}`, {
    stroke: colour,
    width: size * 0.11,
  });
/**
 * Two strokes between 32 and 68 percent of the size: from 3.2 to 6.8 at size 10, with a pen of
 * 1.2. That is a little thicker than the tick's 1.1. Unlike the tick it has no choice of colour,
 * so it needs a ground that white stands out on.
 */
const cross = (size: number): string =>
  path(
    `M${size * 0.32} ${size * 0.32}L${size * 0.68} ${size * 0.68}M${size * 0.68} ${size * 0.32}L${size * 0.32} ${size * 0.68}`,
    {
      stroke: '#FFFFFF',
      width: size * 0.12,
    },
  );

/** White on a moving picture: a faint shade keeps it visible on bright scenes. */
const onVideo = (size: number, draw: (colour: string) => string): Picture =>
  picture(
    size,
    size,
    `<g opacity=".28" transform="translate(0 ${size * 0.03})">${draw('#000000')}</g>`,
    draw('#FFFFFF'),
  );
/**
 * The drawing is asked for twice by onVideo, first in black for the shade and then in white for
 * the sign. A colour of its own replaces only the white, so the red heart of ic_liked still has a
 * black shade, moved down by 1.2 at size 40. The comparison is with the exact text '#FFFFFF' that
 * onVideo passes: written in another way there, the colour would silently be lost. Without a
 * colour the sign stays white. The icon is drawn at 1.12 of the picture, which is 40.3 for a size
 * of 36.
 */
const videoSign = (name: string, size: number, colour?: string): Picture =>
  onVideo(size, (ground) =>
    icon(name, size / 2, size / 2, size * 1.12, ground === '#FFFFFF' && colour ? colour : ground),
  );

/** Stands for a picture that didn't come, on light and on dark. */
const missing = picture(
  120,
  120,
  box(0, 0, 120, 120, 0, { fill: '#A3ABB9', opacity: 0.22 }),
  icon('pic-2-fill', 60, 60, 40, '#A3ABB9'),
);

/** The app draws this one at its own size, so it comes for each density. */
const menuCheck = (scale: number): Picture => ({ ...sign('check-fill', '#000000', 16), scale });

/** An open book from which an idea rises. */
const explain = picture(
  24,
  24,
  path('M11.3 14.4C8.6 12 5 11.6 1 12.400V22C5 21.2 8.6 21.6 11.3 23.800Z', orange),
  path('M12.7 14.4C15.4 12 19 11.6 23 12.400V22C19 21.2 15.4 21.6 12.7 23.800Z', orange),
  icon('bulb-2-fill', 12, 6, 14, '#FFB31A'),
);

/**
 * Fills a field of 12 by 12 from 0.8 to 11.2 across and from 0.2 down to 12. It serves the badge
 * ic_user_admin, where a white V is laid over it, so the two have to be moved or scaled together.
 */
const shield = 'M6 .2L11.2 1.900V6.200C11.2 9 9 11 6 12C3 11 .8 9 .8 6.200V1.900Z';

/**
 * Keys are the paths of the finished files. Some pictures go to two places, such as ic_answer_pass
 * with and without its folder, so a change has to be made in both entries; the picture for a
 * missing image is one shared value instead. Signs that swap, like active and inactive or
 * collected and collect, have equal sizes, which keeps the layout still when one replaces the
 * other. Where no size is given, sign uses its own default. White signs bring no ground and need a
 * coloured or dark one behind them.
 */
export const signs: Record<string, Picture> = {
  'tandor_components/answer/ic_answer_comment.png': sign('chat-3-line', midGrey),
  'ic_answer_comment.png': sign('chat-3-line', midGrey),
  'ic_post_comment.png': sign('chat-3-line', grey, 18),
  'tandor_components/answer/ic_answer_pass.png': sign('check-fill', green, 20),
  'ic_answer_pass.png': sign('check-fill', green, 20),
  'tandor_components/answer/ic_answer_error.png': sign('close-fill', '#FFB608', 20),
  'ic_answer_error.png': sign('close-fill', '#FFB608', 20),
  'tandor_components/answer/ic_answer_share_friend.png': sign('share-forward-line', grey, 18),
  'ic_answer_share_friend.png': sign('share-forward-line', grey, 18),
  'tandor_components/answer/ic_star_good.png': ratingStar(true),
  'tandor_components/answer/ic_star_bad.png': ratingStar(false),
  'audit/ic_audit_score_selected.png': ratingStar(true),
  'audit/ic_audit_score_unselected.png': ratingStar(false),
  'ic_answer_favorite_active.png': sign('star-fill', orange, 16),
  'ic_answer_favorite_inactive.png': sign('star-line', grey, 16),
  'ic_movie_collected.png': sign('star-fill', orange, 25),
  'ic_movie_collect.png': sign('star-line', midGrey, 25),
  'ic_movie_share.png': sign('share-forward-line', midGrey, 30),
  'ic_answer_like_active.png': sign('thumb-up-2-fill', orange),
  'ic_answer_like_inactive.png': sign('thumb-up-2-line', midGrey),
  'question/ic_test_like_active.png': sign('thumb-up-2-fill', orange),
  'question/ic_test_like_inactive.png': sign('thumb-up-2-fill', '#B4BAC5'),
  'question/ic_test_dislike_active.png': sign('thumb-down-2-fill', '#5B8DF0'),
  'question/ic_test_dislike_inactive.png': sign('thumb-down-2-fill', '#B4BAC5'),
  'question/ic_test_look_ad.png': sign('play-circle-fill', '#FFFFFF'),
  'ic_answer_view_explain.png': sign('eye-2-line', grey, 20),
  'ic_audit_approve.png': sign('thumb-up-2-fill', '#FFFFFF', 28),
  'ic_audit_oppose.png': sign('thumb-down-2-fill', '#FFFFFF', 28),

  'ic_category_answer_count.png': sign('edit-4-line', grey, 16),
  'ic_category_tag.png': sign('tag-fill', orange, 16),
  'ic_topic.png': sign('hashtag-fill', orange, 18),
  'ic_hot.png': sign('fire-fill', orange, 16),
  'ic_hot_white.png': sign('fire-fill', '#FFFFFF', 16),
  'ic_home_refresh.png': sign('refresh-2-line', '#888888', 16),
  'ic_search_category.png': sign('search-line', grey, 16),
  'ic_question.png': sign('question-line', grey, 16),
  'ic_fold.png': sign('down-line', grey, 16),
  'ic_camera.png': sign('camera-2-fill', '#A3ABB9', 36),
  'ic_withdraw_notice.png': sign('announcement-fill', orange, 18),
  'ic_login_password.png': sign('lock-fill', orange, 28),
  'ic_user_title.png': sign('vip-2-fill', yellow, 18),
  'ic_user_profile_boy.png': sign('male-line', '#0588FF', 20),
  'ic_user_profile_girl.png': sign('female-line', '#FF5C9D', 20),
  'ic_user_admin.png': picture(
    12,
    12,
    path(shield, ['#FFB03D', '#FF7D35']),
    path('M3.6 3.9L6 8.300L8.4 3.9', { stroke: '#FFFFFF', width: 1.7 }),
  ),

  'src/components/from/DropdownMenu/img/dropdown_arrow.png': picture(
    6,
    4,
    path('M.6 .6H5.400L3 3.400Z', { fill: '#000000', stroke: '#000000', width: 1 }),
  ),
  'src/components/from/DropdownMenu/img/menu_check.png': menuCheck(1),
  'src/components/from/DropdownMenu/img/menu_check@2x.png': menuCheck(2),
  'src/components/from/DropdownMenu/img/menu_check@3x.png': menuCheck(3),
  'src/components/base/MvImage/ic_image_default.png': missing,
  'tandor_components/mv-image/ic_image_default.png': missing,

  'audit/ic_auditer_completion_requirement.png': ringed(20, disc(10, 10, 10, blue) + tick(20)),
  'audit/ic_auditer_incomplete_requirement.png': ringed(20, disc(10, 10, 10, unlit) + tick(20)),
  'ic_video_question_correct.png': ringed(10, disc(5, 5, 5, '#54A5F8') + tick(10)),
  'ic_video_question_error.png': ringed(10, disc(5, 5, 5, '#E44255') + cross(10)),

  'ic_publish_video_or_img.png': sign('pic-2-fill', '#35B97C'),
  'ic_publish_video_or_img_disabled.png': sign('pic-2-fill', unlit),
  'ic_add_video.png': sign('camcorder-fill', '#4B8DF8'),
  'ic_add_video_disabled.png': sign('camcorder-fill', unlit),
  'ic_add_vote.png': explain,

  'ic_comment.png': videoSign('chat-3-fill', 36),
  'ic_more_options.png': videoSign('more-1-fill', 36),
  'ic_like.png': videoSign('heart-fill', 40),
  'ic_liked.png': videoSign('heart-fill', 40, '#FF3B52'),
  'video/ic_video_contribute.png': onVideo(32, (colour) => quizPencil(32, colour)),
  'tandor_components/mvk-ad/drawFeed/paused.png': picture(
    70,
    70,
    `<g opacity=".75">${icon('play-fill', 35, 35, 78, '#FFFFFF')}</g>`,
  ),
  'tandor_components/video-linked-movie/paused.png': sign('play-fill', '#FFFFFF', 16),
  'bg_video_click_tips.png': picture(35, 20, icon('finger-tap-fill', 17.5, 10, 22, '#FFFFFF')),

  'velquo/ic_my_like.png': mark('heart-fill', ['#FF8B9C', '#FF4D6A'], 40),
  'velquo/ic_my_log.png': mark('calendar-time-add-fill', ['#6CC6FF', '#2B8EF5'], 40),
  'velquo/ic_my_medal.png': mark('medal-fill', ['#FFD45C', '#FFA41C'], 40),
  'velquo/ic_my_publish.png': mark('send-plane-fill', ['#6FE0A5', '#1FB877'], 40),
  'velquo/ic_my_favorite.png': sign('star-fill', yellow, 22),
  'velquo/ic_my_wallet.png': sign('wallet-4-fill', red, 22),
  'ic_my_order.png': sign('bill-fill', '#4B8DF8', 22),
  'velquo/ic_my_notification.png': sign('notification-fill', orange, 22),
  'velquo/ic_my_feedback.png': picture(
    22,
    22,
    icon('chat-3-fill', 11, 11, 26, green),
    ask(11, 10.6, 11, '#FFFFFF'),
  ),
  'velquo/ic_my_settings.png': sign('settings-3-fill', '#8792A8', 22),

  'ic_notification_comment.png': mark('chat-3-fill', ['#6FD08F', '#27B264'], 48),
  'ic_notification_like.png': mark('heart-fill', ['#FF8B9C', '#FF4D6A'], 48),
  'ic_notification_follow.png': mark('user-add-fill', ['#6CC6FF', '#2B8EF5'], 48),
  'ic_notification_system.png': mark('notification-fill', ['#FFB45C', '#FF7D35'], 48),
  'ic_official_notice.png': mark('announcement-fill', ['#A794FF', '#7558F0'], 48),
  'ic_feedback_questions.png': mark('chat-4-fill', ['#6CC6FF', '#2B8EF5'], 48),
  'ic_feedback_write.png': mark('edit-4-fill', ['#FFB45C', '#FF7D35'], 48),
  'ic_feedback_profile.png': mark('idcard-fill', ['#6FD08F', '#27B264'], 48),
};
