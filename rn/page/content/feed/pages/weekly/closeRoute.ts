const hosttypes: Record<string, number> = { week_im: 3, week_home: 6 }

/** The tab of the host to which the closed report leads back, refreshed. */
export const closeRoute = (tab?: string) =>
  `vornkelto://home?hosttype=${hosttypes[tab ?? ''] ?? 101}&refresh=1&hostrefresh=1`
