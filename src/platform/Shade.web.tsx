export const Shade = () => <div style={shade} />;

const shade = {
  position: 'absolute',
  left: 0,
  right: 0,
  bottom: '100%',
  height: 32,
  pointerEvents: 'none',
  backgroundImage: 'linear-gradient(rgba(0, 50, 110, 0), rgba(0, 50, 110, 0.16))',
} as const;
