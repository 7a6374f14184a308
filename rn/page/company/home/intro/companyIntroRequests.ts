/*
 * Requests a company's introduction and its products, and declares the shape in which the
 * introduction is read. The exported types derive from the same records that read the reply, so a
 * field added to a record appears in its type as well.
 */
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, flag, listOf, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

const certificaties = record({ display: flag, list: listOf(record({ title: filledText, sub_title: filledText })) })
const historyEntry = record({ year: text, month: text, desc: text })
const details = record({
  intro: text,
  intro_img: text,
  certificaties,
  /** By years, as the server orders them. */
  history: listOf(listOf(historyEntry)),
})

export interface Certificaties extends Shaped<typeof certificaties> {}
export interface HistoryEntry extends Shaped<typeof historyEntry> {}
export interface CompanyDetails extends Shaped<typeof details> {}

export const getCompanyIntro = (webcid?: string) =>
  kt_get('/cooperation/get-company-details', { webcid }).then(readAs(details))

/**
 * Hands on the reply as kt_get gives it; no record is applied here.
 */
export const getCompanyProduct = (webcid?: string) => kt_get('/cooperation/product/get-product-list', { webcid })
