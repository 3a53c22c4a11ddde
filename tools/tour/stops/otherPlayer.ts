import { cmdID } from '../../../src/defs/models/enemyManagerEntity';
import { master, type Stops } from '../Stop';

export default {
  "a rival's skills": master
    .other('小波', { level: 60 })
    .command(cmdID.getShowHeroData, (world) => ({ userId: world.playerOf('小波').id }))
    .open('RoleSkillOther')
    .see('余烬斩 Lv40'),
} satisfies Stops;
