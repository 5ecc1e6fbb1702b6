import { readTable } from '../shop/table';

/** The words of the result pages. See messages.ts for the columns. */
export const resultMessages = readTable(`
GLOWSCAN_OVERALL|PAGE_TITLE|Overall|總覽|ภาพรวม|Keseluruhan|Tổng quan
GLOWSCAN_OVERALL|LEARN_MORE|Learn more|了解更多|ดูเพิ่มเติม|Selengkapnya|Tìm hiểu thêm
GLOWSCAN_OVERALL|ICON_BUTTON|/medias/skin/overall.svg
GLOWSCAN_PRESCRIPTION|SLIDER_STEP|10
`);
