/*
 * Holds the video ads by slot id, each built from one set of defaults so that an entry states only
 * its differences. The entries vary skipping, the download, the reward address and the moment a
 * guide starts.
 */
import { AppConfig } from '@/core/config/AppConfig'
import type { IncentiveAd } from '@/page/ad/video/IncentiveAd'
import { pictureUrl } from '../api/pictures/urls'
import { worldPart } from './worldPart'

/**
 * Both halves are used in track_list: video_half gives event 18 and an address with
 * track/video_half, so renaming a key changes the address that is called.
 */
const events = {
  show: 4,
  click: 5,
  download_start: 9,
  download_end: 10,
  install_start: 11,
  install_end: 12,
  open: 13,
  skip: 14,
  close: 15,
  video_loaded: 16,
  video_quarter: 17,
  video_half: 18,
  video_three_quarters: 19,
  video_end: 20,
}

/** A video of nine seconds, with the reward after six. */
function rewardVideo(id: number, { video, ...fields }: IncentiveAd): IncentiveAd {
  // The video is taken out of the other fields and merged by itself, so that a partial one such as
  // road replaces the url and keeps duration 9 and reward_time 6. An explicit undefined still wins
  // over a default, which is how 'bare' loses skip_min_time and reward_url.
  return {
    id: String(id),
    brand: '半日茶馆',
    ad_mark: true,
    icon: pictureUrl(51603, 1),
    title: `下午三点，给会议留<dref t=11 url=${AppConfig.ad_network}menu cs=#1641B9>一杯茶</dref>`,
    landing_url: `${AppConfig.ad_network}tea`,
    track_list: Object.entries(events).map(([name, event]) => ({
      event,
      urls: [`${AppConfig.ad_network}track/${name}?ad=${id}`],
    })),
    ...fields,
    video: {
      url: '/videos/office.webm',
      duration: 9,
      skip_min_time: 3,
      reward_time: 6,
      reward_url: `${AppConfig.online_url}ad/reward?ad=${id}`,
      sound: true,
      ...video,
    },
  }
}

/**
 * Several slots share this object; 'page' spreads it into a copy before replacing download_type
 * and url.
 */
const app = {
  download_type: 1,
  url: 'https://files.example.com/banri.apk',
  app_name: '半日茶馆点单',
  app_size: 41_200_000,
}
/** Whoever is paid there has had enough for today. */
const refusing = `${AppConfig.online_url}ad/reward?ad=90205&full=1`
const road = { url: '/videos/road.webm' }

/** What the ad network has in each of its slots, by the slot's id. One that is not here has no ad. */
export const rewardVideos = worldPart(
  () =>
    new Map<string, IncentiveAd>([
      ['skip', rewardVideo(90201, { extra: { skip: true }, download: app })],
      ['whole', rewardVideo(90202, { video: road })],
      [
        'bare',
        rewardVideo(90203, { video: { skip_min_time: undefined, reward_url: undefined }, extra: { skip: true } }),
      ],
      ['broken', rewardVideo(90204, { video: { url: '/videos/none.webm' }, download: app })],
      ['refused', rewardVideo(90205, { extra: { skip: true }, video: { reward_url: refusing } })],
      ['page', rewardVideo(90206, { download: { ...app, download_type: 3, url: `${AppConfig.ad_network}app` } })],
      ['guide_early', rewardVideo(90207, { download: app, video: { ...road, guide_start_time: 2 } })],
      ['guide_late', rewardVideo(90208, { download: app, video: { guide_start_time: 7 } })],
    ]),
)
