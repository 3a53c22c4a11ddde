/** What the page runs on, as far as the browser tells. */
export function deviceKind(): 'ios' | 'android' | 'pc' {
  const { userAgent = '', maxTouchPoints = 0 } = globalThis.navigator ?? {};
  // An iPad calls itself a Mac, but no Mac can be touched.
  if (/iPhone|iPad|iPod/.test(userAgent) || (userAgent.includes('Macintosh') && maxTouchPoints > 1))
    return 'ios';
  return userAgent.includes('Android') ? 'android' : 'pc';
}
