/*
 * Turns a post or a question into the link that `share` hands to another app, and copies such a
 * link's address. Both builders rely on `link` for the common fields.
 */
import { siteRoot } from '#/base/sites';
import { writeClipboard } from '#/services/clipboard';
import { userStore } from '#/stores';
import type { ShareLink } from './share';

type Described = { id: number; description?: string | null };

/**
 * The id is put straight behind `pages`, which must therefore end where the id begins. Without a
 * signed-in user, `user_id` stays empty.
 */
const link = (pages: string, { id, description }: Described, found: string) => ({
  address: `${pages}${id}?user_id=${userStore.me.id ?? ''}`,
  title: `我在${Config.AppName}发现${found}`,
  description: description ?? '',
  thumbImageUrl: cdnUri(`icon-${Config.AppName}.png`),
});

export const postLink = (post: Described): ShareLink => ({
  kind: 'video',
  ...link(`${siteRoot}/share/post/`, post, '一个很好看的小视频，分享给你'),
});

/** The page and the picture of a shared question, where they are another site's. */
export type QuestionSite = {
  /** The page's address up to the question's id. */
  shareQuestionUrl: string;
  thumbImageUrl: string;
};

/**
 * The site's picture is spread last so that it replaces the app's own icon.
 */
export const questionLink = (question: Described, site?: QuestionSite): ShareLink => ({
  kind: 'webpage',
  ...link(site?.shareQuestionUrl ?? `${siteRoot}/question/`, question, '一道有意思的题目，快来试试吧'),
  ...(site && { thumbImageUrl: site.thumbImageUrl }),
});

export async function copyLink({ address }: ShareLink): Promise<void> {
  await writeClipboard(address);
  Toast.show({ content: '复制成功，快去分享给好友吧！' });
}
