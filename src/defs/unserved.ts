export type Kind = 'command' | 'value' | 'dot' | 'screen' | 'fight';

/** What may be asked for and is served by nobody, on purpose. Asking for it does nothing. */
export const UNSERVED: { readonly [K in Kind]?: readonly string[] } = {
  // Their models name these, but take none of them from the bus.
  command: [
    'cmd_copy_getInfo',
    'cmd_user_buyLingyun',
    'cmd_user_enterGame',
    'cmd_user_getFakeDataFromServer',
    'cmd_user_getGenuineQi',
    'cmd_user_getLastWBossRecord',
    'cmd_user_getPuxVerifyReward',
    'cmd_user_puxVerify',
    'cmd_user_relive',
    'cmd_user_setFocus',
    'cmd_user_updateJpToName',
    'cmd_user_updateUserExdata',
  ],
  // Never published.
  value: [
    'battleEntity.cp_yjBossSetting',
    'copyEntity.cp_normalCopy',
    'cybEntity.cp_redPoint',
    'pkOutEntity.cp_treasuerCompose',
    'pkOutEntity.cp_treasurePKrecordlist',
    'rebirthEntity.cp_redPoint',
    'signEntity.cp_redPoint',
    'userEntity.cp_buff_change',
    'userEntity.cp_showTask',
  ],
  // The chat makes these rows itself; no layout names them.
  screen: ['ChatUserItem'],
};
