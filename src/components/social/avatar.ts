type WithAvatar = { avatar?: string | null };

/** The picture of a user, or the neutral portrait of those who have none. */
export const avatarOf = (user?: WithAvatar | null) => ({
  uri: user?.avatar || cdnUri('ic_default_avatar.png'),
});
