/*
 * Looks up the steps for `pageName` and passes them to `HeaderBgBlock` with the current page's
 * index. If the page has no step, the index is 0.
 */
import type { ComponentProps } from 'react'
import { HeaderBgBlock } from '@/components/layout/HeaderBgBlock'
import type { StepPage } from '@/page/profile/guideFrame/stepBar'
import { useGuideStepBar } from '@/page/profile/guideFrame/useGuideStepBar'

/**
 * Callers cannot set these two, as they are derived from `pageName`.
 */
interface Props extends Omit<ComponentProps<typeof HeaderBgBlock>, 'completeStep' | 'markConfig'> {
  pageName: StepPage
}

/** The bar of steps over the pages that complete a profile. */
export function GuideStepProgress({ pageName, ...look }: Props) {
  const { barConfig, nowPageBarConfig } = useGuideStepBar(pageName)
  return <HeaderBgBlock {...look} completeStep={nowPageBarConfig?.index ?? 0} markConfig={barConfig} />
}
