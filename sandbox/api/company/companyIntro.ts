/*
 * Reads a company's introduction, certificates, history, albums and videos from its facts. A
 * company without facts gets empty lists, and its texts are left out.
 */
import { type Context, Hono } from 'hono'
import { companyFacts } from '../../world/company/companyFacts'
import type { ApiEnv } from '../ApiEnv'
import { sceneUrl } from '../pictures/urls'
import { ok } from '../reply'

const factsOf = ({ var: { world, params } }: Context<ApiEnv>) => companyFacts(world).get(Number(params.webcid))

/** What the first tab of a company's page tells of it. */
export const companyIntro = new Hono<ApiEnv>().basePath('/open/cooperation')

companyIntro.get('/get-company-details', c => {
  const { intro, certificates = [], history } = factsOf(c) ?? {}
  const id = Number(c.var.params.webcid)
  // Only companies with an odd number have a picture here: 301 gets one, 302 an empty string.
  return ok(c, {
    intro,
    intro_img: id % 2 ? sceneUrl('desk', id) : '',
    certificaties: { display: certificates.length > 0, list: certificates },
    history,
  })
})

export const companyMedia = new Hono<ApiEnv>().basePath('/web/bizjobs')

companyMedia.get('/getCompanyImgListService', c => ok(c, { data: factsOf(c)?.albums ?? [] }))

companyMedia.get('/getCompanyVideoListService', c => {
  // The facts hold just the number of videos, so 3 becomes records with the ids 1, 2 and 3.
  const videos = Array.from({ length: factsOf(c)?.videos ?? 0 }, (_, place) => ({ id: place + 1 }))
  return ok(c, { data: { video_list: videos } })
})
