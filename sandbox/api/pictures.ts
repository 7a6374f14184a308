/*
 * Draws SVG pictures on request from the ids and names in the path. Most routes read a number from
 * the file name, look up or draw something with it and pass the result to drawing, which turns
 * undefined into a 404. Pictures of posts and gossip share pictureOf, as both have an id and a
 * list of pictures.
 */
import { type Context, Hono } from 'hono'
import { likeKinds } from '../../tools/pictures/likeKinds.mjs'
import { companies } from '../world/companies'
import { gossips } from '../world/gossip/gossips'
import { ownUser } from '../world/ownUser'
import type { Picture } from '../world/posts/Post'
import { everyPost, news } from '../world/posts/posts'
import { findPerson } from '../world/recruit/talents'
import type { ApiEnv } from './ApiEnv'
import { egg } from './pictures/egg'
import { headwear } from './pictures/headwear'
import { emblem, logo, unknownLogo } from './pictures/logo'
import { mask } from './pictures/mask'
import { medal } from './pictures/medal'
import { portrait, silhouette } from './pictures/portrait'
import { rightIcon } from './pictures/rights'
import { isScene, scene } from './pictures/scene'
import { sign } from './pictures/signs'

/** All pictures of the world, drawn when they are asked for. */
export const pictures = new Hono<ApiEnv>()

pictures.get('/avatar/:file', c => {
  const person = findPerson(c.var.world, numberOf(c.req.param('file')))
  // Who has no picture yet has the sign for everybody.
  const hasPicture = person && ownUser(c.var.world, person.id).figure !== 0
  // Three outcomes: a portrait, the silhouette for a person whose figure is 0, and a 404 for an id
  // that belongs to nobody.
  return drawing(c, hasPicture ? portrait(person) : person && silhouette)
})

pictures.get('/mask/:file', c => drawing(c, mask(numberOf(c.req.param('file')))))

pictures.get('/company/:file', c => {
  const company = companies(c.var.world).get(numberOf(c.req.param('file')))
  // An unknown company still gets a picture, unlike an unknown person.
  return drawing(c, company ? logo(company) : unknownLogo)
})

pictures.get('/emblem/:file', c => drawing(c, emblem(numberOf(c.req.param('file')))))

pictures.get('/headwear/:file', c => drawing(c, headwear(numberOf(c.req.param('file')))))

pictures.get('/egg/:file', c => drawing(c, egg(numberOf(c.req.param('file')))))

pictures.get('/like/:file', c => drawing(c, likeKinds[numberOf(c.req.param('file'))]))

pictures.get('/scene/:name/:file', c => {
  const name = c.req.param('name')
  return drawing(c, isScene(name) ? scene({ scene: name, w: 900, h: 675 }, numberOf(c.req.param('file'))) : undefined)
})

pictures.get('/banner/:name/:file', async c => {
  const name = c.req.param('name')
  const { title = '', text = '' } = c.req.query()
  // "900x300.svg" gives 900 and 300, because parsing stops at the first character that is no
  // digit. numberOf takes one argument, so the index that map passes along cannot become the
  // radix.
  const [w = 0, h = 0] = c.req.param('file').split('x').map(numberOf)
  // It brings fonts along.
  const { banner } = await import('./pictures/banner')
  return drawing(c, isScene(name) ? banner(name, title, text, [w, h]) : undefined)
})

// Signs go by name and not by number, so the extension has to be removed here.
pictures.get('/sign/:file', c => drawing(c, sign(c.req.param('file').replace('.svg', ''))))

pictures.get('/medal/:look/:file', c => drawing(c, medal(numberOf(c.req.param('file')), c.req.param('look') === 'lit')))

pictures.get('/right/:look/:file', c =>
  drawing(c, rightIcon(numberOf(c.req.param('file')), c.req.param('look') === 'lit')),
)

// A picture is asked for without a word of whose world it is in: there a post may have come already.
pictures.get('/post/:id/:file', c => pictureOf(c, [...everyPost(c.var.world), ...news(c.var.world).posts]))
pictures.get('/gossip/:id/:file', c => pictureOf(c, gossips(c.var.world)))

function pictureOf(c: Context<ApiEnv>, all: { id: number; pictures: Picture[] }[]) {
  const id = Number(c.req.param('id'))
  const number = numberOf(c.req.param('file') ?? '')
  // File names count from 1 and the array from 0. A number out of range finds undefined, which
  // ends as a 404.
  const picture = all.find(post => post.id === id)?.pictures[number - 1]
  // Picture 3 of post 12 is drawn with 123, so the pictures within one post get different numbers.
  return drawing(c, picture && scene(picture, id * 10 + number))
}

/**
 * Reads the leading digits, "12.svg" as 12, and gives NaN if there are none. It may stand below
 * the routes because they call it when a request arrives, after the module has loaded.
 */
const numberOf = (file: string) => Number.parseInt(file, 10)

const drawing = (c: Context, svg?: string) =>
  svg ? c.body(svg, 200, { 'content-type': 'image/svg+xml; charset=utf-8' }) : c.notFound()
