import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { BuffItem } from './BuffItem';
import { CityBottomMenu } from './CityBottomMenu';
import { CityTopMenu } from './CityTopMenu';
import { FightBottomMenu } from './FightBottomMenu';
import { FightLeftMenu } from './FightLeftMenu';
import { FightMidMenu } from './FightMidMenu';
import { FightRightMenu } from './FightRightMenu';
import { FightTopMenu } from './FightTopMenu';
import { GameMenu } from './GameMenu';
import { HeroItem } from './HeroItem';
import { HeroMenu } from './HeroMenu';
import { HeroQuene } from './HeroQuene';
import { MainMenu } from './MainMenu';
import { MidItem } from './MidItem';
import { TitleMenu } from './TitleMenu';
import { UserMenu } from './UserMenu';

/** The frame around the field and the screens. */
export const hudClasses: Readonly<Record<string, NodeClass>> = {
  BuffItem,
  CityBottomMenu,
  CityTopMenu,
  FightBottomMenu,
  FightLeftMenu,
  FightMidMenu,
  FightRightMenu,
  FightTopMenu,
  GameMenu,
  HeroItem,
  HeroMenu,
  HeroQuene,
  MainMenu,
  MidItem,
  TitleMenu,
  UserMenu,
};
