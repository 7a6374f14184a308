import type { World } from '../../world/createWorld'
import type { Picture } from '../../world/posts/Post'
import { everyPost } from '../../world/posts/posts'

/** The pictures of the sample posts stand for those of the phone, so the sample knows them by their addresses. */
export function sentPictures(world: World, addresses = '[]'): Picture[] {
  const urls: string[] = JSON.parse(addresses)
  return urls.flatMap(url => {
    const [, id, number] = /\/post\/(\d+)\/(\d+)\./.exec(url) ?? []
    const picture = everyPost(world).find(post => post.id === Number(id))?.pictures[Number(number) - 1]
    return picture ? [{ ...picture, url }] : []
  })
}
