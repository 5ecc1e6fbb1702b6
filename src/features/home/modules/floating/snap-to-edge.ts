export interface Window {
  width: number;
  height: number;
  tabBarHeight: number;
}

/** The positions at the left and right edges. */
export interface SnapLines {
  left: number;
  right: number;
}

/** The position of the finger on the button, from its top left corner. */
const GRAB = { x: 45, y: 75 };

/** The top left corner of a button that was released at a point of the window. */
export function snapToEdge(x: number, y: number, window: Window, lines: SnapLines): { left: number; top: number } {
  const tabBar = window.height - window.tabBarHeight;
  const cornerAt = (atX: number, atY: number) => ({ left: atX - GRAB.x, top: atY - GRAB.y });
  if (y >= tabBar) return cornerAt(x, tabBar - 50);
  if (y <= 100) return cornerAt(x, 120);
  if (x <= 70) return cornerAt(lines.left, y);
  return cornerAt(x >= window.width - 107 ? lines.right : x, y);
}
