export * from '@/components/flight/journey';
