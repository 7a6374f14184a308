import type { World } from '../../world/createWorld'
import { takenBack } from '../../world/posts/postExtras'
import { everyPost } from '../../world/posts/posts'
import { bringPost } from '../../world/posts/refreshPosts'
import { ApiError } from '../reply'

export function findPost(world: World, id?: string) {
  // A phone that was started anew still shows what came before that.
  const post = everyPost(world).find(post => String(post.id) === id) ?? bringPost(world, Number(id))
  if (!post || takenBack.has(post.id)) throw new ApiError(30023, '该动态已被删除')
  return post
}
