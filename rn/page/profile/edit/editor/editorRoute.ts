import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, number, text } from '@/core/record/values'

/** What an editor was opened with, but for its switches. */
export const editorRoute = record({
  id: text,
  type: text,
  pageName: text,
  callback: text,
  /** The way here. */
  fr: text,
  from: text,
  fromPage: text,
  fromChain: text,
  origin_from: text,
  origin_fromchain: text,
  scene: text,
  sign: text,
  variable: text,
  push_id: text,
  guideCnt: text,
  /** What a guide says and asks for. */
  title: text,
  subTitle: text,
  headerShowBgImage: flag,
  submitButtonText: text,
  guideType: text,
  guideCompleteWorkExpType: text,
  work_guide_type: text,
  guide_filed: text,
  guide_desc: text,
  /** The studies that the server has guessed, as JSON text. */
  predictEducation: text,
  /** 1 where jobs end no later than today. */
  limit_end_date: number,
  /** 1 where the resume may be hidden from the company. */
  resume_privacy: number,
})

export interface EditorRoute extends Partial<Shaped<typeof editorRoute>> {}
