/** What the compiler makes of an import is the file for phones. In a browser its twin must do for every caller. */
type Twin<Own, Web extends Own> = [Own, Web];
/** The same, where one of the two offers another library's components, which take more than the app gives them. */
type Lookalike<Own, Web extends Record<keyof Own, unknown>> = [Own, Web];

/** Checked by the compiler. */
export type Twins = [
  Twin<typeof import('@/app/launch'), typeof import('@/app/launch.web')>,
  Twin<typeof import('@/app/main/SkipToTabs'), typeof import('@/app/main/SkipToTabs.web')>,
  Twin<
    typeof import('@/features/product-filters/kept-focus'),
    typeof import('@/features/product-filters/kept-focus.web')
  >,
  Twin<
    typeof import('@/features/product-lists/list/tab-order'),
    typeof import('@/features/product-lists/list/tab-order.web')
  >,
  Twin<typeof import('@/platform/apple-kit'), typeof import('@/platform/apple-kit.web')>,
  Twin<typeof import('@/platform/barcode-engine'), typeof import('@/platform/barcode-engine.web')>,
  Twin<typeof import('@/platform/brightness'), typeof import('@/platform/brightness.web')>,
  Twin<typeof import('@/platform/system-back'), typeof import('@/platform/system-back.web')>,
  Twin<typeof import('@/platform/calendar'), typeof import('@/platform/calendar.web')>,
  Twin<typeof import('@/platform/clipboard'), typeof import('@/platform/clipboard.web')>,
  Twin<typeof import('@/platform/connectivity'), typeof import('@/platform/connectivity.web')>,
  Twin<typeof import('@/platform/contact-picker'), typeof import('@/platform/contact-picker.web')>,
  Twin<typeof import('@/platform/device-languages'), typeof import('@/platform/device-languages.web')>,
  Twin<typeof import('@/platform/device'), typeof import('@/platform/device.web')>,
  Twin<typeof import('@/platform/download'), typeof import('@/platform/download.web')>,
  Twin<typeof import('@/platform/file-form'), typeof import('@/platform/file-form.web')>,
  Twin<typeof import('@/platform/file-store'), typeof import('@/platform/file-store.web')>,
  Twin<typeof import('@/platform/geofencing'), typeof import('@/platform/geofencing.web')>,
  Twin<typeof import('@/platform/incoming-urls'), typeof import('@/platform/incoming-urls.web')>,
  Twin<typeof import('@/platform/install-identity'), typeof import('@/platform/install-identity.web')>,
  Twin<typeof import('@/platform/local-file'), typeof import('@/platform/local-file.web')>,
  Twin<typeof import('@/platform/not-loaded'), typeof import('@/platform/not-loaded.web')>,
  Twin<typeof import('@/platform/notification-permission'), typeof import('@/platform/notification-permission.web')>,
  Twin<typeof import('@/platform/notifications'), typeof import('@/platform/notifications.web')>,
  Twin<typeof import('@/platform/page-language'), typeof import('@/platform/page-language.web')>,
  Twin<typeof import('@/platform/permissions'), typeof import('@/platform/permissions.web')>,
  Twin<typeof import('@/platform/position'), typeof import('@/platform/position.web')>,
  Twin<typeof import('@/platform/previous-login'), typeof import('@/platform/previous-login.web')>,
  Twin<typeof import('@/platform/remote-picture'), typeof import('@/platform/remote-picture.web')>,
  Twin<typeof import('@/platform/secure-store'), typeof import('@/platform/secure-store.web')>,
  Twin<typeof import('@/platform/share-media'), typeof import('@/platform/share-media.web')>,
  Twin<typeof import('@/platform/share'), typeof import('@/platform/share.web')>,
  Twin<typeof import('@/platform/speech'), typeof import('@/platform/speech.web')>,
  Twin<typeof import('@/platform/store-review'), typeof import('@/platform/store-review.web')>,
  Twin<typeof import('@/platform/try-on/TryOnView'), typeof import('@/platform/try-on/TryOnView.web')>,
  Twin<typeof import('@/platform/try-on/media'), typeof import('@/platform/try-on/media.web')>,
  Twin<typeof import('@/platform/try-on/pixels'), typeof import('@/platform/try-on/pixels.web')>,
  Twin<typeof import('@/platform/video-view'), typeof import('@/platform/video-view.web')>,
  Twin<typeof import('@/platform/view-picture'), typeof import('@/platform/view-picture.web')>,
  Twin<typeof import('@/platform/web-view'), typeof import('@/platform/web-view.web')>,
  Twin<typeof import('@/ui/gestures/drag-end'), typeof import('@/ui/gestures/drag-end.web')>,
  Twin<typeof import('@/ui/gestures/mouse-drag'), typeof import('@/ui/gestures/mouse-drag.web')>,
  Twin<typeof import('@/ui/layout/KeyboardRoom'), typeof import('@/ui/layout/KeyboardRoom.web')>,
  Twin<typeof import('@/ui/layout/bring-into-view'), typeof import('@/ui/layout/bring-into-view.web')>,
  Twin<typeof import('@/ui/map/AppMap'), typeof import('@/ui/map/AppMap.web')>,
  Twin<typeof import('@/ui/tokens/load-fonts'), typeof import('@/ui/tokens/load-fonts.web')>,
  Twin<typeof import('@/ui/video/VideoFrame'), typeof import('@/ui/video/VideoFrame.web')>,
  Lookalike<typeof import('@/platform/gesture-root'), typeof import('@/platform/gesture-root.web')>,
  Lookalike<typeof import('@/platform/svg'), typeof import('@/platform/svg.web')>,
  Lookalike<typeof import('@/ui/media/Animation'), typeof import('@/ui/media/Animation.web')>,
];
