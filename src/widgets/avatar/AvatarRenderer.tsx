import { Drawing } from 'kestrova-native-ui';
import { NftImage } from '../nft/NftImage';
import { approved, approvedAvatar, avatar, guest } from './drawings';

const GREY = '#E1E3EE';

/** By account level. */
const COLORS = [GREY, GREY, '#92EEDA'];

type AvatarProps = {
  size?: number;
  /** The account level; without one it is a guest's picture. */
  level?: number;
  /** Whether the level is reached. */
  checked?: boolean;
  /** The NFT that the member has chosen in place of the drawing. */
  avatarUrl?: string;
};

/** Stands for a member. */
export function AvatarRenderer({ size = 40, level = 0, checked, avatarUrl }: AvatarProps) {
  if (level >= 1 && avatarUrl) {
    return (
      <NftImage imgUrl={avatarUrl} style={{ width: size, height: size, borderRadius: size / 2 }} />
    );
  }
  const art = level < 1 ? guest : checked ? approvedAvatar : avatar;
  return <Drawing art={art} width={size} height={size} color={COLORS[level] ?? GREY} />;
}

export const IconApproved = ({ size = 16, color = '#00B976' }) => (
  <Drawing art={approved} width={size} height={size} color={color} />
);
