/** Once the sample has changed, the list that the app kept for its next start shows what is no longer so. */
export function forgetReplies() {
  import.meta.hot?.on('vite:beforeFullReload', () => {
    for (const key of Object.keys(localStorage)) if (key.endsWith('_page_cache')) localStorage.removeItem(key)
  })
}
