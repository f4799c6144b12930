import type { ComponentType } from 'react';
import { IconsPreview } from '#/components/icons/IconsPreview';
import { Answering } from './Answering';
import { Buttons } from './Buttons';
import { Discussion } from './Discussion';
import { Forms } from './Forms';
import { Guidance } from './Guidance';

import { Lists } from './Lists';
import { Overlays } from './Overlays';
import { Pages } from './Pages';
import { Promotions } from './Promotions';
import { Rewards } from './Rewards';
import { Shares } from './Shares';
import { Social } from './Social';
import { Visuals } from './Visuals';

/** One part of the kit's page. One that `fills` gets the whole page in place of a scrolling column. */
export type Section = { draw: ComponentType; fills?: boolean };

/** Add yours here. */
export const sections: Record<string, Section> = {
  buttons: { draw: Buttons },
  visuals: { draw: Visuals },
  pages: { draw: Pages, fills: true },
  forms: { draw: Forms },
  overlays: { draw: Overlays },
  lists: { draw: Lists, fills: true },
  icons: { draw: IconsPreview },
  social: { draw: Social },
  shares: { draw: Shares },
  guidance: { draw: Guidance },
  rewards: { draw: Rewards },
  answering: { draw: Answering, fills: true },
  promotions: { draw: Promotions, fills: true },
  discussion: { draw: Discussion, fills: true },
};
