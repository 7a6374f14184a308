import { ExposureContainer } from '@/core/exposure/ExposureContainer'

/** For callers who name it. */
export const ExposureSection = ExposureContainer

export default ExposureSection
