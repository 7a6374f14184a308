import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Whether people are collected in this version, and whether the page still explains how. */
export const collecting = new Hono<ApiEnv>().basePath('/web/sdk/profile')
collecting.get('/get_network_collect_version_status', c => ok(c, { data: { updated: true } }))
collecting.get('/get_guide_collect_tip_show', c => ok(c, { data: { show: c.var.member.id === 1002 } }))

export const collectExperiment = new Hono<ApiEnv>().basePath('/open/contact/v5/tab/collect_exp')
collectExperiment.get('/', c => ok(c, { exp: 1 }))
