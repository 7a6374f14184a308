import { type Context, Hono } from 'hono'
import { likeKinds } from '../../tools/pictures/likeKinds.mjs'
import { companies } from '../world/companies'
import { people } from '../world/people'
import { posts } from '../world/posts/posts'
import type { ApiEnv } from './ApiEnv'
import { headwear } from './pictures/headwear'
import { logo } from './pictures/logo'
import { portrait } from './pictures/portrait'
import { scene } from './pictures/scene'

/** All pictures of the world, drawn when they are asked for. */
export const pictures = new Hono<ApiEnv>()

pictures.get('/avatar/:file', c => {
  const person = people(c.var.world).get(numberOf(c.req.param('file')))
  return drawing(c, person && portrait(person))
})

pictures.get('/company/:file', c => {
  const company = companies(c.var.world).get(numberOf(c.req.param('file')))
  return drawing(c, company && logo(company))
})

pictures.get('/headwear/:file', c => drawing(c, headwear(numberOf(c.req.param('file')))))

pictures.get('/like/:file', c => drawing(c, likeKinds[numberOf(c.req.param('file'))]))

pictures.get('/post/:id/:file', c => {
  const { id, file } = c.req.param()
  const post = posts(c.var.world).find(post => post.id === Number(id))
  const number = numberOf(file)
  const picture = post?.pictures[number - 1]
  return drawing(c, picture && scene(picture, Number(id) * 10 + number))
})

const numberOf = (file: string) => Number.parseInt(file, 10)

const drawing = (c: Context, svg?: string) =>
  svg ? c.body(svg, 200, { 'content-type': 'image/svg+xml; charset=utf-8' }) : c.notFound()
