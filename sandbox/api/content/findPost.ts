import type { World } from '../../world/createWorld'
import { posts } from '../../world/posts/posts'
import { ApiError } from '../reply'

export function findPost(world: World, id?: string) {
  const post = posts(world).find(post => String(post.id) === id)
  if (!post) throw new ApiError(30023, '该动态已被删除')
  return post
}
