import { useState } from 'react';

/** Properties for a view, and whether the pointer is over it. */
export function useHover() {
  const [isHovered, setIsHovered] = useState(false);
  const hover = {
    onPointerEnter: () => setIsHovered(true),
    onPointerLeave: () => setIsHovered(false),
  };
  return [hover, isHovered] as const;
}
