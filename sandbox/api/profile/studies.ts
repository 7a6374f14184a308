import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What the server knows of schools, and wants to know of studies. */
export const studies = new Hono<ApiEnv>().basePath('/open/user/v5')

const degrees = ['专科', '本科', '硕士', '博士'].map((degree_desc, degree) => ({ degree_desc, degree }))

/** Of schools it has never heard of it knows no degrees. */
studies.get('/get_degree_by_school', c => {
  const { school_name = '' } = c.var.params
  return ok(c, { data: /大学|学院/.test(school_name) ? degrees.slice(school_name.includes('学院') ? 0 : 1) : [] })
})

studies.get('/predict_resume_extract_education', c => ok(c))
