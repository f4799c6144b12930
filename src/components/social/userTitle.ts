/** The first of these that a user holds names him. */
const titles = {
  ROOT_USER: '官方账号',
  EDITOR_USER: '官方小编',
  STAR_USER: '优质内容作者',
  MODERATOR_USER: '答题版主',
};

type WithRoles = { roles?: readonly (string | null)[] | null };

export const plainTitle = '普通答友';

export function getUserTitle(user?: WithRoles | null): string {
  // Entries come in the order in which the titles are written, so a user who is both EDITOR_USER
  // and STAR_USER gets the editor's title, however his roles are sorted.
  const held = Object.entries(titles).find(([role]) => user?.roles?.includes(role));
  return held?.[1] ?? plainTitle;
}

export const isOfficialUser = (user?: WithRoles | null): boolean =>
  [titles.ROOT_USER, titles.EDITOR_USER].includes(getUserTitle(user));
