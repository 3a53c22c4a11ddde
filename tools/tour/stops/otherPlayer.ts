/*
 * Looks at another player's pages, reached through the chat, and makes sure that they show his
 * things and not the viewer's. To make a mix-up visible, viewer and neighbour are of very
 * different strength in the first two stops.
 */
import { MASTER } from '../../../server/players/guests';
import { chatChannelTypeKey as channel } from '../../../src/defs/enums/chat';
import { cmdID } from '../../../src/defs/models/enemyManagerEntity';
import { master, novice, type Stop, type Stops } from '../Stop';

/** Neighbours talk as well. */
const LAST = -1;

/**
 * The channel is opened first and the neighbour speaks afterwards, so his message is the last in
 * the list and its avatar is the one to tap. `name` must be a neighbour already added with
 * `other`.
 */
const lookAt = (stop: Stop, name: string): Stop =>
  stop
    .tap('Chat', '本服')
    .asks(name, 'a_chat_sendData', { channelType: channel.selfServer, content: '来看看我' })
    .tap(['VBox', LAST, 'Avatar'])
    .see('RoleMainOther', name);

/**
 * In the last stop, a refusal leaves the page of 小波 open. It is closed before the unanswered
 * request, so `gone` then shows that no page opens without data.
 */
export default {
  "a novice sees a master's own things": lookAt(novice.other('小波', MASTER), '小波')
    .photo('hero')
    .tap('m_equip0')
    .see('强化等级:180')
    .photo('piece')
    .tap('Back', 'm_equip4')
    .see('地之结晶5级')
    .tap('Back', 'RoleProperty')
    .see('RolePropertyOther')
    .tap('Back', 'Contract')
    .photo('contract')
    .tap('Back', 'Abyss')
    .see('深渊佩剑6阶')
    .tap('m_equiphz')
    .photo('abyss')
    .tap('Back', 'DevilArms')
    .see('词缀：2/3')
    .photo('arms'),
  "a master sees none of his own things on a beginner's pages": lookAt(
    master.other('小波', { level: 60, heroes: 1 }),
    '小波',
  )
    .see(['m_txt_ContractName', '契约'])
    .photo('hero')
    .tap('Skill')
    .see('余烬斩 Lv40'),
  'the page stays with the last player when the next cannot be shown': lookAt(master.other('小波'), '小波')
    .mishap(cmdID.getShowHeroData, { refuse: 'noUserData' })
    .open('RoleMainOther', { userId: 1 })
    .refused('noUserData')
    .see('小波', 'Skill')
    .tap('Back')
    .gone('RoleMainOther')
    .mishap(cmdID.getShowHeroData, 'silence')
    .open('RoleMainOther', { userId: 1 })
    .wait(10)
    .gone('RoleMainOther'),
} satisfies Stops;
