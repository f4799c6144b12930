import { SvgIcon, SvgPath } from '#/components/icons/iconSet';

/** Says that something opens. */
export const MenuArrow = ({ size = pixel(13) }: { size?: number }) => (
  <SvgIcon name={SvgPath.right} size={size} color="#C1C1C1" />
);
