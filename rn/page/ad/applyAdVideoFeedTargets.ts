interface Feed {
  id?: number | string
  config?: { target?: string }
  style1?: { header?: { target?: string; avatar_card?: { avatar?: object } } }
}

/** Authors of posts below the video of an ad lead to their posts, and not to their profiles. */
export function applyAdVideoFeedTargets<Item extends Feed>(feeds: Item[] = []): Item[] {
  // An author without a picture: the posts stay as they came, all of them.
  if (feeds.some(({ style1 }) => style1?.header && !style1.header.avatar_card?.avatar)) return feeds
  return feeds.map(withTargets)
}

function withTargets<Item extends Feed>(feed: Item): Item {
  const { id, config, style1 } = feed
  const { header } = style1 ?? {}
  if (!header) return feed
  const target = config?.target || `vornkelto://feeddetail?id=${id}&use_rn=1&frm=ad_video`
  const avatar_card = { ...header.avatar_card, avatar: { ...header.avatar_card?.avatar, target } }
  return { ...feed, style1: { ...style1, header: { ...header, target, avatar_card } } }
}
