/*
 * Describes guidances as data: the pictures of each step, where they lie, what takes the tap and
 * which screen it opens. `inSteps` calls these functions when a view mounts, and also to list the
 * pictures to fetch beforehand, so they must give the same names each time and change nothing.
 */
import type { GuidanceView } from './beginnerGuidance';
import { inSteps, type Picture, picture, type Step } from './PictureSteps';

/**
 * These four are read once, at load. The insets are read inside the functions, whenever steps are
 * built.
 */
const { width: W, height: H, navBarHeight: nav, statusBarHeight: status } = Device;

/**
 * The second picture goes without `picture`, as its box is wider than the screen: 1.2 W, centred
 * by the left of -0.1 W. Its height belongs to a width of 0.85 W, and since images are drawn with
 * `contain`, that is how wide it appears.
 */
const answer = (): Step[] => [
  { pictures: [picture('bg_answer_guidance.png', 0.68 * W, [728, 445], { top: nav, left: 0.12 * W })] },
  {
    pictures: [
      {
        name: 'bg_go_withdraw_guidance.png',
        width: 1.2 * W,
        height: (0.85 * W * 485) / 929,
        place: { bottom: pixel(56) + Device.bottomInset, left: -0.1 * W },
      },
    ],
  },
];
export const AnswerGuidance = inSteps(answer);

const answerWithdraw = (): Step[] => [
  {
    pictures: [picture('bg_answer_withdraw_guidance.png', 0.6 * W, [887, 1129])],
    touch: 'card',
    open: 'Withdraw',
  },
];
export const AnswerWithdrawGuidance = inSteps(answerWithdraw);

const video = (): Step[] => [
  {
    pictures: [
      picture('bg_video_guidance_two.png', pixel(88) / 0.315, [931, 442], {
        bottom: pixel(410),
        right: pixel(10),
      }),
    ],
  },
];
export const VideoGuidance = inSteps(video);

/**
 * The guidance stays open across three screens: each `open` brings up the one over which the next
 * step is drawn, and the third tap ends it. In the first step just the picture takes the tap; one
 * beside it reaches the layer behind, where `dismissEnabled` decides.
 */
const newUser = (): Step[] => [
  {
    pictures: [picture('activity/bg_new_user_reward.png', 0.6 * W, [754, 1147])],
    touch: 'picture',
    open: 'Withdraw',
  },
  {
    pictures: [
      picture('bg_new_user_answer_guidance.png', 0.86 * W, [838, 336], {
        top: pixel(335) + nav + status + Device.topInset,
        left: 0.02 * W,
      }),
    ],
    open: 'Home',
  },
  {
    pictures: [
      picture('bg_new_user_home_guidance.png', 0.88 * W, [840, 762], { top: pixel(172) + nav, left: 8 }),
    ],
  },
];
export const NewUserGuidance = inSteps(newUser);

const inviteTask = (): Step[] => [
  {
    pictures: [picture('bg_invite_task_guide.png', 0.8 * W, [749, 930])],
    touch: 'card',
    open: 'Invite',
  },
];
export const InviteTaskGuidance = inSteps(inviteTask);

const authoringInputs = (): Step[] => {
  // Made beforehand because its top depends on its own height: the point 334 / 505 down the
  // picture shall lie at `nav + pixel(220)`. With W = 375 it is about 180 high and starts some 119
  // above that point.
  const lower = picture('bg_set_question_2_1.png', 0.45 * W, [473, 505], { left: pixel(15) });
  return [
    {
      pictures: [
        picture('bg_set_question_1_1.png', W / 2, [586, 253], { top: nav + pixel(45), right: pixel(15) }),
        picture('bg_set_question_1_2.png', 0.6 * W, [731, 360], {
          top: nav + pixel(45 + 130),
          left: pixel(15),
        }),
      ],
    },
    {
      pictures: [
        {
          ...lower,
          place: { ...lower.place, top: nav + pixel(60 + 160) - (334 / 505) * lower.height },
        },
        picture('bg_set_question_2_2.png', W / 2, [550, 359], {
          top: nav + pixel(90 + 160),
          right: pixel(25),
        }),
      ],
    },
  ];
};

/**
 * `at` sets the top and keeps the sides. With H = 640 a picture 120 high starts at 520 and ends at
 * the screen's edge; from 667 on the given top holds.
 */
const authoringSubmit = (): Step[] => {
  // On a low screen the pictures would leave it at the bottom.
  const at = ({ place, ...drawn }: Picture, top: number): Picture => ({
    ...drawn,
    place: { ...place, top: H < 667 ? H - drawn.height : top },
  });
  // Its height is needed for the top again: the point 220 / 357 down the picture is the one that
  // is placed. On a low screen `at` drops this value.
  const last = picture('bg_set_question_5_1.png', W - pixel(30), [1003, 357], { left: pixel(15) });
  return [
    {
      pictures: [
        at(
          picture('bg_set_question_3_1.png', W - pixel(75), [810, 280], { left: pixel(25) }),
          nav + pixel(90 + 360),
        ),
      ],
    },
    {
      pictures: [
        at(
          picture('bg_set_question_4_1.png', W - pixel(30), [1001, 445], { left: pixel(15) }),
          nav + pixel(90 + 254),
        ),
      ],
    },
    {
      pictures: [
        at(last, nav + pixel(90 + 202) - (220 / 357) * last.height),
        {
          name: 'bg_set_question_5_2.png',
          width: 106.4,
          height: 114,
          place: { top: pixel(status), right: 0 },
        },
      ],
    },
  ];
};

/** Authoring: first the inputs, then the way to the submit button. */
export const SetQuestionGuidance: Record<'inputGuidance' | 'submitGuidance', GuidanceView> = {
  inputGuidance: inSteps(authoringInputs),
  submitGuidance: inSteps(authoringSubmit),
};
