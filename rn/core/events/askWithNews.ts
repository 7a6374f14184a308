/** Puts into the answer what has changed since it was asked for. */
type Change<Reply> = (reply: Reply) => void

/**
 * Runs a request. What open pages announce meanwhile is newer than its answer: an older answer never undoes what the
 * member has just done.
 *
 *     askWithNews(() => getFollowers(), news => followChanged.hear(change => news(({ list }) => apply(list, change))))
 */
export async function askWithNews<Reply>(
  ask: () => Promise<Reply>,
  hear: (news: (change: Change<Reply>) => void) => () => void,
) {
  const changes: Change<Reply>[] = []
  const stop = hear(change => changes.push(change))
  try {
    const reply = await ask()
    for (const change of changes) change(reply)
    return reply
  } finally {
    stop()
  }
}
