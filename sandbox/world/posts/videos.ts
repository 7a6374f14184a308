import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

const clip = (name: string, w?: number, h?: number): VideoRecord => ({
  url: `/videos/${name}.webm`,
  cover_url: `/videos/${name}.webp`,
  duration: 9000,
  w,
  h,
})

/** The videos of posts, by post id. Such posts show no pictures. */
export const videos: Record<number, VideoRecord> = {
  51002: { ...clip('office', 480, 270), mode: 0 },
  51202: { ...clip('road', 270, 480), fixed: 360, max: 480 },
  51602: { ...clip('market', 360, 360), fixed: 440, max: 440 },
  // Given as proportions alone.
  51003: { ...clip('office'), width: 16, height: 9, title: '按钮偶尔点不动：案发现场' },
  // Its file is gone.
  51903: { ...clip('office', 480, 270), mode: 0, url: '/videos/gone.webm' },
}
