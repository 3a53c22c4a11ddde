/*
 * Has two players talk in the chat, lets a novice write, and sends a letter to the customer
 * service, checking each time that the text appears.
 */
import { chatChannelTypeKey as channel } from '../../../src/defs/enums/chat';
import { master, novice, type Stops } from '../Stop';

/**
 * The message contains <b> on purpose: it must appear as typed and not be taken for markup. The
 * input must also be empty after sending.
 */
export default {
  'two players talk': master
    .other('小波')
    .tap('Chat', '本服')
    .see('ChatMain')
    .type('m_txt_Content', '有人吗 <b>')
    .tap('Send')
    .see(['ChatUserItem', '有人吗 <b>'])
    .gone(['m_txt_Content', '有人吗'])
    .asks('小波', 'a_chat_sendData', { channelType: channel.selfServer, content: '我在这里' })
    .see(['ChatUserItem', '我在这里'])
    .tap('Avatar')
    .see('RoleMainOther')
    .tap('Back')
    .gone('ChatMain')
    .tap('Chat', '本服')
    .photo('talk')
    .tap('系统')
    .see('ChatSysItem')
    .photo('system')
    .tap('Shield')
    .photo('settings'),
  'a novice may talk, too': novice
    .tap('Chat')
    .type('m_txt_Content', '你好')
    .tap('Send')
    .see(['ChatUserItem', '你好']),
  'the customer service answers': master
    .tap('Home', ['CityTopMenu', 'advice'])
    .type('m_txt_Input', '我的史莱姆不肯吃软糖，是不是生病了？')
    .tap('BtnSend')
    .see(/不肯吃软糖/)
    .until(/来信已经收到/, 5),
} satisfies Stops;
