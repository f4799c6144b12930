/*
 * Draws the small tags that stand beside a user's name, one for the level and one for gender and
 * age. Both put their content on the same pill, a fixed-size box with a picture from the CDN
 * behind it.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { ageFrom } from '#/helpers/age';

type User = {
  gender?: number | string | null;
  level?: { level?: number | null } | null;
  profile?: { age?: number | string | null; birthday?: string | null } | null;
};
type Props = { user?: User | null };

const Pill = ({ picture, children }: { picture: string; children: ReactNode }) => (
  <PictureGround source={{ uri: cdnUri(picture) }} style={styles.pill}>
    {children}
  </PictureGround>
);

/**
 * Without a user or a level this still shows, as a bare "Lv.", whereas the gender tag shows
 * nothing without a user.
 */
export const UserLevelTag = observer(function UserLevelTag({ user }: Props) {
  return (
    <Pill picture="bg_user_level.png">
      <MvText
        style={[styles.text, { color: Theme.backgroundColor }]}
      >{`Lv.${user?.level?.level ?? ''}`}</MvText>
    </Pill>
  );
});

/** The sign of the gender, and the age where it is known. The `size` that other apps give changes nothing. */
export const UserGenderAgeTag = observer(function UserGenderAgeTag({ user }: Props & { size?: number }) {
  if (!user) return null;
  // 1 or '1' gives the woman's sign; 0, '0', null and a missing gender all give the man's.
  const woman = Boolean(Number(user.gender));
  // An age of '25' gives 25. Zero, null or text that is no number falls through to the birthday.
  const age = Number(user.profile?.age) || ageFrom(user.profile?.birthday);
  const color = Theme.backgroundColor;
  return (
    <Pill picture={woman ? 'bg_gender_label_girl.png' : 'bg_gender_label_boy.png'}>
      <SvgIcon name={woman ? SvgPath.woman : SvgPath.man} size={pixel(8)} color={color} />
      {age !== undefined && <MvText style={[styles.text, styles.age, { color }]}>{age}</MvText>}
    </Pill>
  );
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: (82 * pixel(11)) / 35,
    height: pixel(11),
    marginHorizontal: pixel(5),
  },
  text: { fontSize: pixel(8), lineHeight: pixel(11) },
  age: { paddingLeft: pixel(1) },
});
