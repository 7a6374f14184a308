/*
 * Shows the title bar over a drawn picture, with a button on its right.
 */
import { BackgroundTitleBar } from '@/components/bar/BackgroundTitleBar'
import { RightButton } from '@/components/bar/RightButton'
import { samplesOf } from '@/components/sample/Samples'
import { svgPicture } from '@/components/sample/svgPicture'

/**
 * `preserveAspectRatio="none"` lets the drawing stretch to any box.
 */
const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 68" preserveAspectRatio="none">
  <path fill="#1B2B5A" d="M0 0h375v68H0z"/><path fill="#2C4382" d="M0 68C120 10 250 60 375 20v48z"/>
</svg>`
/**
 * Repeats the height of the `viewBox`, so on a screen 375 wide nothing is distorted.
 */
const background = { ...svgPicture(picture), height: 68 }

export default samplesOf(BackgroundTitleBar, {
  平常: { title: '栖点充值', background, rightComponent: <RightButton>明细</RightButton> },
})
