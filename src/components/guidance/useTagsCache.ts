import { useEffect, useState } from 'react';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { isRecord, listOf } from '#/helpers/record';
import { appStore, Keys, Storage } from '#/stores';

type HomeTag = { id: string | number; name?: string | null };

const fallback: HomeTag[] = [
  { id: 10, name: '热门' },
  { id: 9, name: '学习' },
  { id: 11, name: '娱乐' },
  { id: 12, name: '考试' },
];

/** The stored tags while they are of this build, else the server's, else the four that always stand. */
async function homeTags(): Promise<HomeTag[]> {
  const version = await Storage.getItem<string>(Keys.lastLoginVersion);
  const stored = listOf(await Storage.getItem(Keys.tagsCache), isRecord) as HomeTag[] | null;
  if (stored?.length && version === Config.VersionCode) return stored;
  const { data } = await queryMiddleware({ query: GQL.TagsQuery });
  const tags = data?.tags?.data;
  if (!tags?.length) return fallback;
  appStore.updateTagsCache(tags);
  return tags;
}

let asked: Promise<HomeTag[]> | undefined;

/** Once a run. The start of the app asks, so that the answer comes while the first screen is drawn. */
export function askForTags(): Promise<HomeTag[]> {
  asked ??= homeTags();
  return asked;
}

/** The tags of the home tab; nothing until it is decided where they come from. */
export function useTagsCache(): HomeTag[] | undefined {
  const [tags, setTags] = useState<HomeTag[]>();
  useEffect(() => {
    askForTags().then(setTags);
  }, []);
  return tags;
}
