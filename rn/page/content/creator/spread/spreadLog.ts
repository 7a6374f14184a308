/*
 * Describes the reply of the usage log; its entries carry `fid` and `src_type`, the pair by which
 * `TrafficPacks` recognises a post.
 */
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'

const spreadEntry = record({ fid: id, src_type: number, title: text, time: text }, 'fid', 'src_type')

/** A traffic pack that was used. */
export interface SpreadEntry extends Shaped<typeof spreadEntry> {}

export const spreadLog = record({ data: listOf(spreadEntry), remain: number })
