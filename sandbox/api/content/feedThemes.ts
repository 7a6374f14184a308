/*
 * Answers for a theme in two requests: its head with slogan and counts, and the page of its posts.
 * Both read mid and fall back to the same first theme, so head and feed agree when mid is left
 * out.
 */
import { Hono } from 'hono'
import { themeEntries, themePageOf } from '../../world/posts/themePages'
import { themes } from '../../world/posts/themes'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { feedPage } from './feedEntries'

/** Posts by what they are about. */
export const feedThemes = new Hono<ApiEnv>().basePath('/open/feed/v6')

const firstTheme = '31'

feedThemes.get('/theme_page', c => {
  const { world, params } = c.var
  const theme = themes(world).get(Number(params.mid ?? firstTheme))
  if (!theme) throw new ApiError(30404, '该话题已下线')

  const entries = themeEntries(world, theme.id)
  const { id, slogan, followers } = theme
  // id and slogan come after the spread, so they win over fields of the same name from
  // themePageOf.
  return ok(c, {
    data: {
      ...themePageOf(id),
      id,
      slogan,
      stats: [
        { name: '动态', count: entries.length },
        { name: '关注', count: 1204 + followers.size },
        { name: '已解决', count: 86 },
      ],
    },
  })
})

feedThemes.get('/theme_feeds', c =>
  ok(c, feedPage(c, themeEntries(c.var.world, Number(c.var.params.mid ?? firstTheme)))),
)
