import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { suggestionsFor } from './suggestionsFor'

/** What the small search pages ask while a word is typed. */
export const smallSuggestions = new Hono<ApiEnv>().basePath('/web/sdk/search')

smallSuggestions.get('/sug_get', c => {
  const { word = '', count = '10' } = c.var.params
  // An entry is the word that it stands for.
  const sugs = suggestionsFor(c.var.world, 'contact', word).flatMap(({ text, showText, type, description }) =>
    text ? { id: text, showText, type, description } : [],
  )
  return ok(c, { sugs: sugs.slice(0, Number(count)) })
})
smallSuggestions.get('/job_sugs', c =>
  ok(c, { suggestions: suggestionsFor(c.var.world, 'job', c.var.params.query ?? '') }),
)
