/** What the page runs on, as far as the browser tells. */
export function deviceKind(): 'ios' | 'android' | 'pc' {
  const agent = globalThis.navigator?.userAgent ?? '';
  if (/iPhone|iPad|iPod/.test(agent)) return 'ios';
  return agent.includes('Android') ? 'android' : 'pc';
}
