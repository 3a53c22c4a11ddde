/** What level n opens is introduced by the guide with this id and n. Another game's guides have lower ones. */
export const INTRODUCTIONS_FROM = 1_000_000;
