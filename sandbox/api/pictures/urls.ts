import type { Scene } from '../../world/posts/Scene'
import type { Sign } from './signs'

/** Where the dev server mounts the API. */
const base = '/api/pictures'

export const avatarUrl = (member: number) => `${base}/avatar/${member}.svg`
export const companyUrl = (company: number) => `${base}/company/${company}.svg`
/** The sign of a product, or of a company that is no part of the world. */
export const emblemUrl = (seed: number) => `${base}/emblem/${seed}.svg`
export const likeIconUrl = (kind: number) => `${base}/like/${kind}.svg`
/** The pictures of a post are numbered from 1. */
export const pictureUrl = (post: number, number: number) => `${base}/post/${post}/${number}.svg`
export const gossipPictureUrl = (post: number, number: number) => `${base}/gossip/${post}/${number}.svg`
/** A frame of an easter egg, numbered from 1. */
export const eggUrl = (frame: number) => `${base}/egg/${frame}.svg`
/** Behind it somebody writes anonymously. */
export const maskUrl = (seed: number) => `${base}/mask/${seed}.svg`
export const signUrl = (name: Sign) => `${base}/sign/${name}.svg`
/** A scene of no post; the seed gives it colours of its own. */
export const sceneUrl = (name: Scene, seed: number) => `${base}/scene/${name}/${seed}.svg`
/** A scene with words over it. */
export const bannerUrl = (scene: Scene, title: string, text = '', [w, h]: readonly [number, number] = [1280, 360]) =>
  `${base}/banner/${scene}/${w}x${h}.svg?${new URLSearchParams({ title, text })}`
export const medalUrl = (medal: number, look: 'lit' | 'grey') => `${base}/medal/${look}/${medal}.svg`
export const rightIconUrl = (right: number, look: 'lit' | 'pale') => `${base}/right/${look}/${right}.svg`
